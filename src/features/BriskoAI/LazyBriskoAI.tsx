import { Component, type PropsWithChildren, useEffect, useState } from "react";
import { lazyNavigator } from "@/navigation/routes";
import { useLazyStartup } from "@/providers/AppState";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { idle } from "@/utils/idle";
import { recordError } from "@/utils/logging";

/** The one way to its code: of two, each would come without what both need. */
const loadLayer = () => import("./layer");
const BriskoAIWrapper = lazyNavigator(async () => (await loadLayer()).BriskoAIWrapper);

type Guarded = PropsWithChildren<{ opening: number; close: () => void }>;

/** A layer that fails is closed, and what lies under it goes on. The next opening tries again. */
class CloseWhenFailed extends Component<Guarded> {
	state = { hasFailed: false };
	static getDerivedStateFromError = () => ({ hasFailed: true });
	componentDidCatch(error: unknown) {
		recordError(error);
		this.props.close();
	}
	componentDidUpdate({ opening }: Guarded) {
		if (this.state.hasFailed && opening !== this.props.opening) this.setState({ hasFailed: false });
	}
	render() {
		return this.state.hasFailed ? null : this.props.children;
	}
}

/** Stands once above all screens. The assistant's code comes while nobody needs the phone for anything else. */
export function LazyBriskoAI() {
	const { isMainTabsMounted } = useLazyStartup();
	const { isActive, setActiveState } = useBriskoAIView();
	const [openings, setOpenings] = useState({ count: 0, isActive });
	if (openings.isActive !== isActive)
		setOpenings({ count: openings.count + Number(isActive), isActive });

	useEffect(() => {
		if (!isMainTabsMounted) return;
		const prepare = async () => {
			await idle();
			await BriskoAIWrapper.fetch();
			await idle();
			(await loadLayer()).warmUp();
		};
		// Without a network the first opening asks again.
		prepare().catch(() => undefined);
	}, [isMainTabsMounted]);

	if (!openings.count) return null;
	return (
		<CloseWhenFailed opening={openings.count} close={() => setActiveState({ active: false })}>
			<BriskoAIWrapper />
		</CloseWhenFailed>
	);
}
