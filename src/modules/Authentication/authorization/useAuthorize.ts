/** Stands in until people sign in: everybody may do everything. */
export const useAuthorize = () => ({
	can: (_name: string): boolean => true,
});
