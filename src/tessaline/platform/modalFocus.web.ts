/** Browsers handle this in `modalLayers.web.ts`. */
export const notePress = (_part: unknown): void => undefined;
export const enterModal = (_findHeading: unknown, _name: unknown, _delay: number) => (): void =>
	undefined;
