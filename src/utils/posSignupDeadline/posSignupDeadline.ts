import { storage } from "@/utils/storage";

export const POS_SIGNUP_DEADLINE_KEY = "posSignupDeadline";
const POS_SIGNUP_DEADLINE_MS = 86_400_000;

/** For a day, who came by a link to the point of sale is brought back to its first steps. */
export const setPOSSignupDeadline = (): void =>
	storage.write(
		POS_SIGNUP_DEADLINE_KEY,
		new Date(Date.now() + POS_SIGNUP_DEADLINE_MS).toISOString(),
	);

export const isPOSSignupActive = (): boolean =>
	Date.parse(storage.readString(POS_SIGNUP_DEADLINE_KEY) ?? "") >= Date.now();

export const clearPOSSignupDeadline = (): void => storage.remove(POS_SIGNUP_DEADLINE_KEY);
