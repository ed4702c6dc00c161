import { useEffect, useState } from "react";
import { useAuthorize } from "@/providers/Authorization";
import {
	ONBOARDING_KEY,
	storage,
	storeOptional,
	useLocalStorageObjectListener,
} from "@/utils/storage";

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

const readState = () => storage.readObject<Partial<OnboardingState>>(ONBOARDING_KEY);

function completeFlag(flag: OnboardingFlag): void {
	// Reads the stored state again, since another screen may have completed an offer meanwhile.
	const state = readState() ?? NEW_ONBOARDING_STATE;
	storeOptional(ONBOARDING_KEY, { ...state, [flag]: false });
}

const ignoreFlag = () => undefined;

/** The one-time offers that this phone hasn't shown yet, and a function that ends one for good. */
export function useOnboardingState(): [OnboardingState, (flag: OnboardingFlag) => void] {
	const { can } = useAuthorize();
	const [state, setState] = useState(readState);
	useLocalStorageObjectListener<Partial<OnboardingState>>(ONBOARDING_KEY, setState);
	useEffect(() => {
		if (!readState()) storeOptional(ONBOARDING_KEY, NEW_ONBOARDING_STATE);
	}, []);
	if (can("viewFlattenedNav")) return [DEFAULT_ONBOARDING_STATE, ignoreFlag];
	return [{ ...DEFAULT_ONBOARDING_STATE, ...state }, completeFlag];
}
