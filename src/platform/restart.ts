/** Loads the page anew with the save that the device or the server holds; what is in memory is given up. */
export function restart(): void {
  window.onbeforeunload = null;
  window.location.reload();
}
