import {
	type ComponentType,
	createContext,
	createElement,
	type ReactNode,
	useContext,
	useEffect,
	useState,
} from "react";
import { markAppReady } from "@/utils/profiling";

type Load<Props> = () => Promise<ComponentType<Props>>;
/** Its code can be fetched before it opens. */
export type LazyComponent<Props = object> = ComponentType<Props> & { fetch: () => Promise<void> };

/** What stands where a screen's code is still on its way; the navigators give it. */
export const ScreenLoadingContext = createContext<ReactNode>(null);

/**
 * A screen whose code loads when it first opens:
 * `lazyScreen(async () => (await import("./views/Home")).Home)`.
 */
export const lazyScreen = <Props extends object>(load: Load<Props>): LazyComponent<Props> =>
	lazily(load, markAppReady);

/** The same for a navigator, which shows nothing by itself. */
export const lazyNavigator = <Props extends object>(load: Load<Props>): LazyComponent<Props> =>
	lazily(load);

/**
 * React's own `lazy` does the same, but it shows what has loaded a third of a second late, once for each
 * navigator around a screen.
 */
function lazily<Props extends object>(
	load: Load<Props>,
	onShown?: () => void,
): LazyComponent<Props> {
	let Loaded: ComponentType<Props> | undefined;
	let loading: Promise<void> | undefined;
	const fetch = () => {
		loading ??= load().then(
			(screen) => {
				Loaded = screen;
			},
			(error) => {
				// The next opening tries again.
				loading = undefined;
				throw error;
			},
		);
		return loading;
	};

	function LazyScreen(props: Props) {
		const placeholder = useContext(ScreenLoadingContext);
		const [outcome, setOutcome] = useState<{ error?: unknown }>(() => {
			// Its code is on the way while the rest is still being drawn. The effect below hears of a failure.
			if (!Loaded) fetch().catch(() => undefined);
			return {};
		});
		const isLoaded = Loaded !== undefined;
		// biome-ignore lint/correctness/useExhaustiveDependencies: what the first drawing showed decides
		useEffect(() => {
			// The code may have come since the first drawing, which nobody but this effect would notice.
			if (isLoaded) return;
			let isShown = true;
			const show = (error?: unknown) => isShown && setOutcome({ error });
			fetch().then(() => show(), show);
			return () => {
				isShown = false;
			};
		}, []);
		useEffect(() => {
			if (isLoaded) onShown?.();
		}, [isLoaded]);
		if (outcome.error) throw outcome.error;
		return Loaded ? createElement(Loaded, props) : placeholder;
	}
	return Object.assign(LazyScreen, { fetch });
}
