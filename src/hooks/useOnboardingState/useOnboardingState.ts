import { useCallback, useEffect, useState } from "react";
import { useAuthorize } from "@/providers/Authorization";
import { ONBOARDING_KEY, remember, storage, useLocalStorageObjectListener } from "@/utils/storage";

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
	// Reads the stored state again, since another screen may have completed an offer meanwhile.
	remember(ONBOARDING_KEY, { ...(stored() ?? NEW_ONBOARDING_STATE), [flag]: false });
const ignore = () => undefined;

/** The one-time offers that this phone hasn't shown yet, and a function that ends one for good. */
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
