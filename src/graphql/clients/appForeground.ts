let hasMounted = false;

/** Called when the root component mounts in a process that was started with a UI, not for a background task. */
export function setAppForegroundHasMounted(): void {
	hasMounted = true;
}
export const hasAppForegroundMounted = (): boolean => hasMounted;
