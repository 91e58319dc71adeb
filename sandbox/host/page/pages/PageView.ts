/** What one of the host's own pages shows below its title bar. */
export interface PageView {
  /** Without a title there is no bar: the page brings its own way back. */
  title?: string;
  content: HTMLElement;
  look?: 'dark' | 'plain';
  onClose?(): void;
}
