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
	/** Opens it. */
	contentOverlayRef: RefObject<ContentOverlayHandle | null>;
	/** The screen that holds it. */
	returnToScreen: RouteName;
}

const PayoutAccountOverlay = lazy(async () => ({
	default: (await import("./PayoutAccountOverlayLoader")).PayoutAccountOverlayLoader,
}));

/** The payout account, for a screen that seldom opens it: it costs nothing until then. */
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
