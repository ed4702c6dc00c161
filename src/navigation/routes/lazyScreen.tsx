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
/** A component whose code can be loaded before it renders. */
export type LazyComponent<Props = object> = ComponentType<Props> & { fetch: () => Promise<void> };

/** Shown while a screen's code is loading. Provided by the navigators. */
export const ScreenLoadingContext = createContext<ReactNode>(null);

/**
 * A screen whose code loads when it first opens:
 * `lazyScreen(async () => (await import("./views/Home")).Home)`.
 */
export const lazyScreen = <Props extends object>(load: Load<Props>): LazyComponent<Props> =>
	createLazyComponent(load, markAppReady);

/** The same for a navigator. A navigator doesn't count as the app's first screen. */
export const lazyNavigator = <Props extends object>(load: Load<Props>): LazyComponent<Props> =>
	createLazyComponent(load);

/** Replaces React's `lazy`, which shows loaded code a third of a second late for each navigator around it. */
function createLazyComponent<Props extends object>(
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
				// Lets the next call try again.
				loading = undefined;
				throw error;
			},
		);
		return loading;
	};

	function LazyScreen(props: Props) {
		const placeholder = useContext(ScreenLoadingContext);
		const [loadState, setLoadState] = useState<{ error?: unknown }>(() => {
			// Starts loading during the first render. The effect below handles errors.
			if (!Loaded) fetch().catch(() => undefined);
			return {};
		});
		const isLoaded = Loaded !== undefined;
		// biome-ignore lint/correctness/useExhaustiveDependencies: depends only on the first render
		useEffect(() => {
			// The code may have loaded between the first render and this effect.
			if (isLoaded) return;
			fetch().then(
				() => setLoadState({}),
				(error) => setLoadState({ error }),
			);
		}, []);
		useEffect(() => {
			if (isLoaded) onShown?.();
		}, [isLoaded]);
		if (loadState.error) throw loadState.error;
		return Loaded ? createElement(Loaded, props) : placeholder;
	}
	return Object.assign(LazyScreen, { fetch });
}
