/** Page time: timeouts that go on while the game is paused and across screens. An owner calls off only its own. */
export class PageTimers {
  private readonly pending = new Map<ReturnType<typeof setTimeout>, unknown>();

  after(milliseconds: number, owner: unknown, run: () => void): void {
    const id = setTimeout(() => {
      this.pending.delete(id);
      run();
    }, milliseconds);
    this.pending.set(id, owner);
  }

  cancel(owner: unknown): void {
    for (const [id, other] of this.pending) {
      if (other !== owner) continue;
      clearTimeout(id);
      this.pending.delete(id);
    }
  }
}
