/** Browsers handle this in `modalLayers.web.ts`. */
export const rememberPressedElement = (_part: unknown): void => undefined;
export const focusOpenedLayer =
	(_findHeading: unknown, _name: unknown, _delay: number) => (): void =>
		undefined;
