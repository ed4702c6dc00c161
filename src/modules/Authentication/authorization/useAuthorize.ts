/** Stands in until people sign in: everybody may do everything, in the classic layout. */
export const useAuthorize = () => ({
	can: (name: string): boolean => !["viewFlattenedNav", "viewMobilePOSPilot"].includes(name),
});
