import { POS_SIGNUP_DEADLINE_KEY, storage } from "@/utils/storage";

const POS_SIGNUP_DEADLINE_MS = 86_400_000;

/** Starts the day during which a user who came through a point-of-sale link is returned to that onboarding. */
export const setPOSSignupDeadline = (): void =>
	storage.write(
		POS_SIGNUP_DEADLINE_KEY,
		new Date(Date.now() + POS_SIGNUP_DEADLINE_MS).toISOString(),
	);

export const isPOSSignupActive = (): boolean =>
	Date.parse(storage.readString(POS_SIGNUP_DEADLINE_KEY) ?? "") >= Date.now();

export const clearPOSSignupDeadline = (): void => storage.remove(POS_SIGNUP_DEADLINE_KEY);
