let hasMounted = false;

/** Said by the interface when it mounts, in a process that was started with one. */
export function setAppForegroundHasMounted(): void {
	hasMounted = true;
}
export const hasAppForegroundMounted = (): boolean => hasMounted;
