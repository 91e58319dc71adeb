import type { View } from 'react-native';

/** Resolves with the URI of a temporary JPEG file that shows the view. */
export async function captureView(view: View, quality: number): Promise<string> {
  const { default: html2canvas } = await import('html2canvas-pro');
  const canvas = await html2canvas(view as unknown as HTMLElement, { useCORS: true, logging: false });
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!file) throw new Error('The view is empty');
  return URL.createObjectURL(file);
}
