interface Progress {
  /** 1 under way, 2 ready, 3 waiting */
  status: number;
  text: string;
}

/** The floating progress view of a running render, shown across all pages. */
export class RenderView {
  private progress?: Progress;
  private isHidden = false;
  /** The page that shows the same progress is on top. */
  private isOnItsPage = false;

  get shown() {
    return this.isHidden || this.isOnItsPage ? undefined : this.progress;
  }

  /** 1 news, 2 hide, 3 its page comes or goes, 4 show again, 5 forget */
  change(type: number, param: { msg?: Progress; isCurrentPage?: boolean } = {}) {
    if (type === 1) this.progress = param.msg;
    if (type === 2) this.isHidden = true;
    if (type === 3) this.isOnItsPage = Boolean(param.isCurrentPage);
    if (type === 4) this.isHidden = false;
    if (type === 5) {
      this.progress = undefined;
      this.isHidden = false;
    }
  }

  start() {
    this.progress ??= { status: 1, text: '0%' };
    this.isHidden = false;
  }
}
