import { useCallback, useEffect, useState } from "react";
import { useAuthorize } from "@/providers/Authorization";
import { remember, storage, useLocalStorageObjectListener } from "@/utils/storage";

const ONBOARDING_KEY = "@onboarding";

const DEFAULT_ONBOARDING_STATE = {
	Home: false,
	ActivityFeed: false,
	QuotePreview: false,
	InvoicePreview: false,
	HomeCoreAction: false,
};
type OnboardingState = typeof DEFAULT_ONBOARDING_STATE;
type OnboardingFlag = keyof OnboardingState;

const NEW_ONBOARDING_STATE: OnboardingState = {
	Home: true,
	ActivityFeed: true,
	QuotePreview: true,
	InvoicePreview: true,
	HomeCoreAction: true,
};

const stored = () => storage.readObject<Partial<OnboardingState>>(ONBOARDING_KEY);

const complete = (flag: OnboardingFlag) =>
	// Upon what the phone holds now: another screen may have completed one meanwhile.
	remember(ONBOARDING_KEY, { ...(stored() ?? NEW_ONBOARDING_STATE), [flag]: false });
const ignore = () => undefined;

/** Which one-time offers are still to be made on this phone, and what ends one of them for good. */
export function useOnboardingState(): [OnboardingState, (flag: OnboardingFlag) => void] {
	const isFlattened = useAuthorize().can("viewFlattenedNav");
	const [state, setState] = useState(stored);
	useLocalStorageObjectListener<Partial<OnboardingState>>(ONBOARDING_KEY, setState);
	useEffect(() => {
		if (!stored()) remember(ONBOARDING_KEY, NEW_ONBOARDING_STATE);
	}, []);
	const completeOne = useCallback((flag: OnboardingFlag) => complete(flag), []);
	if (isFlattened) return [DEFAULT_ONBOARDING_STATE, ignore];
	return [{ ...DEFAULT_ONBOARDING_STATE, ...state }, completeOne];
}
