import {
	createContext,
	type PropsWithChildren,
	type RefObject,
	useContext,
	useMemo,
	useRef,
	useState,
} from "react";
import type { ContentOverlayHandle } from "@/tessaline";
import type { HomeOfferName } from "./useHomeOffer";
import { type RefreshType, useRefresh } from "./useRefresh";
import { useVisibleViewDimensions } from "./useVisibleViewDimensions";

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
