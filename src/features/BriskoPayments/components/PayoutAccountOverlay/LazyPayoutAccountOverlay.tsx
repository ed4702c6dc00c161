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

interface Props {
	/** Opens the sheet. */
	contentOverlayRef: RefObject<ContentOverlayHandle | null>;
	/** The screen that contains the sheet. */
	returnToScreen: RouteName;
}

const PayoutAccountOverlay = lazy(async () => ({
	default: (await import("./PayoutAccountOverlayLoader")).PayoutAccountOverlayLoader,
}));

/** The sheet with the payout account. Its code is loaded when it is first opened. */
export function LazyPayoutAccountOverlay({ contentOverlayRef, returnToScreen }: Props) {
	const [isWanted, setIsWanted] = useState(false);
	const overlay = useRef<ContentOverlayHandle>(null);
	useImperativeHandle(contentOverlayRef, () => ({
		open: () => (isWanted ? overlay.current?.open() : setIsWanted(true)),
		close: () => overlay.current?.close(),
	}));
	return isWanted ? (
		<Suspense fallback={null}>
			<PayoutAccountOverlay contentOverlayRef={overlay} returnToScreen={returnToScreen} />
			<OnceThere run={() => overlay.current?.open()} />
		</Suspense>
	) : null;
}

function OnceThere({ run }: { run: () => void }) {
	// biome-ignore lint/correctness/useExhaustiveDependencies: once
	useLayoutEffect(run, []);
	return null;
}
