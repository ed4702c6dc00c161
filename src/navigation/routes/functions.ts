import { navigationRef } from "./navigationRef";
import { open, type Target } from "./open";
import type { RouteName } from "./places";

/** Opens a screen from code that belongs to none. */
export function navigate<Name extends RouteName>({ name, params }: Target<Name>): void {
	open(name, params);
}

export function navigateBack(): void {
	if (navigationRef.current?.canGoBack()) navigationRef.current.goBack();
}
