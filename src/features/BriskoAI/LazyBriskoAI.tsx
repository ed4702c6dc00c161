import { Component, type PropsWithChildren, useEffect, useState } from "react";
import { lazyNavigator } from "@/navigation/routes";
import { useLazyStartup } from "@/providers/AppState";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { waitUntilIdle } from "@/utils/idle";
import { recordError } from "@/utils/logging";

/** The only dynamic import of this code: with two, the modules that both need would be missing from each bundle. */
const importLayer = () => import("./layer");
const BriskoAIWrapper = lazyNavigator(async () => (await importLayer()).BriskoAIWrapper);

type CloseWhenFailedProps = PropsWithChildren<{ openingCount: number; close: () => void }>;

/** If the assistant crashes, it closes and the app below goes on. The next opening tries again. */
class CloseWhenFailed extends Component<CloseWhenFailedProps> {
	state = { hasFailed: false };
	static getDerivedStateFromError = () => ({ hasFailed: true });
	componentDidCatch(error: unknown) {
		recordError(error);
		this.props.close();
	}
	componentDidUpdate({ openingCount }: CloseWhenFailedProps) {
		if (this.state.hasFailed && openingCount !== this.props.openingCount)
			this.setState({ hasFailed: false });
	}
	render() {
		return this.state.hasFailed ? null : this.props.children;
	}
}

/** Mounted once above all screens. The assistant's code loads when the app is idle. */
export function LazyBriskoAI() {
	const { isMainTabsMounted } = useLazyStartup();
	const { isActive, setActiveState } = useBriskoAIView();
	const [openings, setOpenings] = useState({ count: 0, isActive });
	if (openings.isActive !== isActive) {
		const count = isActive ? openings.count + 1 : openings.count;
		setOpenings({ count, isActive });
	}

	useEffect(() => {
		if (!isMainTabsMounted) return;
		const prepare = async () => {
			await waitUntilIdle();
			await BriskoAIWrapper.fetch();
			await waitUntilIdle();
			const { warmUp } = await importLayer();
			warmUp();
		};
		// Offline, the first opening loads the code instead.
		prepare().catch(() => undefined);
	}, [isMainTabsMounted]);

	if (!openings.count) return null;
	return (
		<CloseWhenFailed openingCount={openings.count} close={() => setActiveState({ active: false })}>
			<BriskoAIWrapper />
		</CloseWhenFailed>
	);
}
