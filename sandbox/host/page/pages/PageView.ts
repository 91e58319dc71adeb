/** What one of the host's own pages shows below its title bar. */
export interface PageView {
  /** Without a title there is no bar: the page has its own back button. */
  title?: string;
  content: HTMLElement;
  look?: 'dark' | 'plain';
  onClose?(): void;
}
