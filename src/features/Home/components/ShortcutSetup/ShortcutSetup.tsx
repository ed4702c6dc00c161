import { useShortcuts } from "./useShortcuts";

export function ShortcutSetup() {
	useShortcuts();
	return null;
}
