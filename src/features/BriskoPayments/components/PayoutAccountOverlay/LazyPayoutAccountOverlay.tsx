import {
	lazy,
	type RefObject,
	Suspense,
	useImperativeHandle,
	useLayoutEffect,
	useRef,
	useState,
} from "react";
import type { RouteName } from "@/navigation/routes";
import type { ContentOverlayHandle } from "@/tessaline";

type OverlayRef = RefObject<ContentOverlayHandle | null>;

interface Props {
	/** Opens the sheet. */
	contentOverlayRef: OverlayRef;
	/** The screen that contains the sheet. */
	returnToScreen: RouteName;
}

const PayoutAccountOverlay = lazy(async () => ({
	default: (await import("./PayoutAccountOverlayLoader")).PayoutAccountOverlayLoader,
}));

/** The sheet with the payout account. Its code is loaded when it is first opened. */
export function LazyPayoutAccountOverlay({ contentOverlayRef, returnToScreen }: Props) {
	const [hasBeenOpened, setHasBeenOpened] = useState(false);
	const loadedOverlayRef = useRef<ContentOverlayHandle>(null);
	useImperativeHandle(contentOverlayRef, () => ({
		open: () => {
			if (hasBeenOpened) loadedOverlayRef.current?.open();
			else setHasBeenOpened(true);
		},
		close: () => loadedOverlayRef.current?.close(),
	}));
	if (!hasBeenOpened) return null;
	return (
		<Suspense fallback={null}>
			<PayoutAccountOverlay contentOverlayRef={loadedOverlayRef} returnToScreen={returnToScreen} />
			<OpenOnceLoaded overlayRef={loadedOverlayRef} />
		</Suspense>
	);
}

/** Mounts together with the sheet, and opens it for the press that has loaded it. */
function OpenOnceLoaded({ overlayRef }: { overlayRef: OverlayRef }) {
	useLayoutEffect(() => overlayRef.current?.open(), [overlayRef]);
	return null;
}
