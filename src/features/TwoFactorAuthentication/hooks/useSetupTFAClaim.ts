import { claimAccessToken } from "./claimAccessToken";

const setupTFAClaim = () =>
	claimAccessToken({ path: "/tokens/setup_tfa", offlineError: "Failed to setup TFA claim" });

/** Requests the right to set up a second factor. */
export const useSetupTFAClaim = () => ({ setupTFAClaim });
