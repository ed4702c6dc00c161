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
const PATIENCE = 1000;
const AFTER_LAST_ANSWER = 100;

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
	noteOffer: (offer: HomeOfferName) => void;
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

const nothing = () => undefined;

export const HomeContext = createContext<HomeContextValue>({
	isRefreshing: false,
	refreshType: undefined,
	isCoreActionComplete: undefined,
	completeCoreAction: nothing,
	offer: undefined,
	noteOffer: nothing,
	desktopPromotionOverlayRef: { current: null },
	payoutAccountOverlayRef: { current: null },
	triggerRefresh: nothing,
	registerRefetch: () => Symbol(),
	completeRefetch: nothing,
	focusedAppointmentId: undefined,
	setFocusedAppointmentId: nothing,
	mapConstants: { scheduleModuleHeight: 0 },
});
export const useHomeContext = () => useContext(HomeContext);

/** Runs one refresh at a time: from its trigger until every registered card has its answer. */
function useRefresh() {
	const [refreshType, setRefreshType] = useState<RefreshType>();
	const [registry] = useState(() => new Set<symbol>());
	const isUnderWay = useRef(false);
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
	useEffect(() => () => clearTimeout(timer.current), []);

	const end = useCallback(() => {
		if (registry.size) return;
		isUnderWay.current = false;
		setRefreshType(undefined);
	}, [registry]);
	const endAfter = useCallback(
		(ms: number) => {
			clearTimeout(timer.current);
			timer.current = setTimeout(end, ms);
		},
		[end],
	);
	const triggerRefresh = useCallback(
		(type: RefreshType) => {
			if (isUnderWay.current) return;
			isUnderWay.current = true;
			registry.clear();
			setRefreshType(type);
			endAfter(PATIENCE);
		},
		[registry, endAfter],
	);
	const registerRefetch = useCallback(() => {
		const token = Symbol();
		registry.add(token);
		return token;
	}, [registry]);
	const completeRefetch = useCallback(
		(token: symbol) => {
			if (registry.delete(token) && !registry.size) endAfter(AFTER_LAST_ANSWER);
		},
		[registry, endAfter],
	);
	return { refreshType, triggerRefresh, registerRefetch, completeRefetch };
}

interface Props extends PropsWithChildren {
	isCoreActionComplete: boolean;
	completeCoreAction: () => void;
	offer: HomeOfferName | undefined;
	noteOffer: (offer: HomeOfferName) => void;
}

/** State that Home's cards share. */
export function HomeProvider({
	children,
	isCoreActionComplete,
	completeCoreAction,
	offer,
	noteOffer,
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
			noteOffer,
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
			noteOffer,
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
	const latest = useLatest(refetch);
	const isDue = !skip && (onlyManual ? refreshType === "manual" : refreshType !== undefined);
	useEffect(() => {
		if (!isDue) return;
		const token = registerRefetch();
		const complete = () => completeRefetch(token);
		// The card's query reports a failure.
		latest.current().then(complete, complete);
	}, [isDue, registerRefetch, completeRefetch]);
}
