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

/** "auto": somebody has come back to Home, or the network has. "manual": somebody has pulled the list down. */
type RefreshType = "auto" | "manual";

/** How long a refresh lasts in which no card takes part, and how long it outlasts the last answer. */
const PATIENCE = 1000;
const AFTER_LAST_ANSWER = 100;

type Overlay = RefObject<ContentOverlayHandle | null>;

interface HomeContextValue {
	isRefreshing: boolean;
	refreshType: RefreshType | undefined;
	/** The first thing to do after the sign-up is done, or there is none. */
	isCoreActionComplete: boolean | undefined;
	completeCoreAction: () => void;
	/** What stands above the schedule; undefined while nobody knows. */
	offer: HomeOfferName | undefined;
	/** Says what belongs there by now. */
	noteOffer: (offer: HomeOfferName) => void;
	desktopPromotionOverlayRef: Overlay;
	payoutAccountOverlayRef: Overlay;
	/** Does nothing while a refresh is under way. */
	triggerRefresh: (type: RefreshType) => void;
	/** A card fetches its data anew; the refresh lasts until it has given its token back. */
	registerRefetch: () => symbol;
	completeRefetch: (token: symbol) => void;
	/** What the schedule's map and its row of cards point at. */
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

/** One refresh at a time: it begins with a trigger and ends when every card that takes part has its answer. */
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

/** What the cards of Home share. */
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
	// What comes below it looks out beside the "+".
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

/** Lets a card take part in each refresh of Home, or only in those that somebody has pulled for. */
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
		// A failure is told by the card's query.
		latest.current().then(complete, complete);
	}, [isDue, registerRefetch, completeRefetch]);
}
