/** Stands in until people sign in. */
export const useAuthorize = () => ({
	can: (name: string) => !["viewFlattenedNav", "viewMobilePOSPilot"].includes(name),
});
