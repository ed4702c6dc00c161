/** Tells the support chat who is signed in; its own work fills this. */
export const supportChat = {
	async signIn(_person: { userId: string; userHash: string }): Promise<void> {},
	async signOut(): Promise<void> {},
};
