/** Tells the background client that the interface runs in this process; the offline writes fill it. */
export function setAppForegroundHasMounted(): void {}
