import {
	createContext,
	type PropsWithChildren,
	type RefObject,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useRef,
	useState,
} from "react";
import type { ContentOverlayHandle } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import type { HomeOfferName } from "./useHomeOffer";
import { useVisibleViewDimensions } from "./useVisibleViewDimensions";

/** "auto": the user or the network has returned. "manual": the user has pulled to refresh. */
type RefreshType = "auto" | "manual";

/** How long a refresh lasts without any card, and how long after the last answer. */
const REFRESH_WITHOUT_REFETCH_MS = 1000;
const AFTER_LAST_REFETCH_MS = 100;

type Overlay = RefObject<ContentOverlayHandle | null>;

interface HomeContextValue {
	isRefreshing: boolean;
	refreshType: RefreshType | undefined;
	/** The first task after the sign-up is done, or there is none. */
	isCoreActionComplete: boolean | undefined;
	completeCoreAction: () => void;
	/** What is offered above the schedule; undefined until known. */
	offer: HomeOfferName | undefined;
	/** Stores the current offer. */
	setNextOffer: (offer: HomeOfferName) => void;
	desktopPromotionOverlayRef: Overlay;
	payoutAccountOverlayRef: Overlay;
	/** Ignored during a refresh. */
	triggerRefresh: (type: RefreshType) => void;
	/** Called when a card refetches; the refresh lasts until the token is returned. */
	registerRefetch: () => symbol;
	completeRefetch: (token: symbol) => void;
	/** What the schedule's map and cards focus. */
	focusedAppointmentId: string | undefined;
	setFocusedAppointmentId: (id: string | undefined) => void;
	mapConstants: { scheduleModuleHeight: number };
}

const doNothing = () => undefined;

export const HomeContext = createContext<HomeContextValue>({
	isRefreshing: false,
	refreshType: undefined,
	isCoreActionComplete: undefined,
	completeCoreAction: doNothing,
	offer: undefined,
	setNextOffer: doNothing,
	desktopPromotionOverlayRef: { current: null },
	payoutAccountOverlayRef: { current: null },
	triggerRefresh: doNothing,
	registerRefetch: () => Symbol(),
	completeRefetch: doNothing,
	focusedAppointmentId: undefined,
	setFocusedAppointmentId: doNothing,
	mapConstants: { scheduleModuleHeight: 0 },
});
export const useHomeContext = () => useContext(HomeContext);

/** Runs one refresh at a time: from its trigger until every registered card has its answer. */
function useRefresh() {
	const [refreshType, setRefreshType] = useState<RefreshType>();
	const [refetchTokens] = useState(() => new Set<symbol>());
	const isRefreshRunning = useRef(false);
	const endTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
	useEffect(() => () => clearTimeout(endTimer.current), []);

	const endRefresh = useCallback(() => {
		if (refetchTokens.size) return;
		isRefreshRunning.current = false;
		setRefreshType(undefined);
	}, [refetchTokens]);
	const scheduleEnd = useCallback(
		(ms: number) => {
			clearTimeout(endTimer.current);
			endTimer.current = setTimeout(endRefresh, ms);
		},
		[endRefresh],
	);
	const triggerRefresh = useCallback(
		(type: RefreshType) => {
			if (isRefreshRunning.current) return;
			isRefreshRunning.current = true;
			refetchTokens.clear();
			setRefreshType(type);
			scheduleEnd(REFRESH_WITHOUT_REFETCH_MS);
		},
		[refetchTokens, scheduleEnd],
	);
	const registerRefetch = useCallback(() => {
		const token = Symbol();
		refetchTokens.add(token);
		return token;
	}, [refetchTokens]);
	const completeRefetch = useCallback(
		(token: symbol) => {
			if (refetchTokens.delete(token) && !refetchTokens.size) scheduleEnd(AFTER_LAST_REFETCH_MS);
		},
		[refetchTokens, scheduleEnd],
	);
	return { refreshType, triggerRefresh, registerRefetch, completeRefetch };
}

interface Props extends PropsWithChildren {
	isCoreActionComplete: boolean;
	completeCoreAction: () => void;
	offer: HomeOfferName | undefined;
	setNextOffer: (offer: HomeOfferName) => void;
}

/** State that Home's cards share. */
export function HomeProvider({
	children,
	isCoreActionComplete,
	completeCoreAction,
	offer,
	setNextOffer,
}: Props) {
	const { height } = useVisibleViewDimensions();
	const { refreshType, triggerRefresh, registerRefetch, completeRefetch } = useRefresh();
	const [focusedAppointmentId, setFocusedAppointmentId] = useState<string>();
	const desktopPromotionOverlayRef: Overlay = useRef(null);
	const payoutAccountOverlayRef: Overlay = useRef(null);
	// Leaves the top of the next card visible beside the "+".
	const scheduleModuleHeight = height * 0.9;
	const value = useMemo(
		() => ({
			isRefreshing: refreshType !== undefined,
			refreshType,
			isCoreActionComplete,
			completeCoreAction,
			offer,
			setNextOffer,
			desktopPromotionOverlayRef,
			payoutAccountOverlayRef,
			triggerRefresh,
			registerRefetch,
			completeRefetch,
			focusedAppointmentId,
			setFocusedAppointmentId,
			mapConstants: { scheduleModuleHeight },
		}),
		[
			refreshType,
			isCoreActionComplete,
			completeCoreAction,
			offer,
			setNextOffer,
			triggerRefresh,
			registerRefetch,
			completeRefetch,
			focusedAppointmentId,
			scheduleModuleHeight,
		],
	);
	return <HomeContext value={value}>{children}</HomeContext>;
}

/** Refetches a card's data with each refresh of Home, or only after a pull. */
export function useHomeRefetch(
	refetch: () => Promise<unknown>,
	{ onlyManual = false, skip = false } = {},
): void {
	const { refreshType, registerRefetch, completeRefetch } = useHomeContext();
	const latestRefetchRef = useLatest(refetch);
	const isRefetchDue = !skip && (onlyManual ? refreshType === "manual" : refreshType !== undefined);
	useEffect(() => {
		if (!isRefetchDue) return;
		const token = registerRefetch();
		const complete = () => completeRefetch(token);
		// The card's query reports a failure.
		latestRefetchRef.current().then(complete, complete);
	}, [isRefetchDue, registerRefetch, completeRefetch]);
}
