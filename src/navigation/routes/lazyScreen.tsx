import { type ComponentType, createElement, useEffect, useState } from "react";

/**
 * A screen whose code loads when it first opens:
 * `lazyScreen(async () => (await import("./views/Home")).Home)`.
 *
 * React's own `lazy` does the same, but it shows what has loaded a third of a second late, once for each
 * navigator around the screen.
 */
export function lazyScreen<Props extends object>(
	load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
	let Loaded: ComponentType<Props> | undefined;
	let loading: Promise<void> | undefined;
	const begin = () => {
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

	return function LazyScreen(props: Props) {
		const [outcome, setOutcome] = useState<{ error?: unknown }>({});
		useEffect(() => {
			if (Loaded) return;
			let isShown = true;
			const show = (error?: unknown) => isShown && setOutcome({ error });
			begin().then(() => show(), show);
			return () => {
				isShown = false;
			};
		}, []);
		if (outcome.error) throw outcome.error;
		return Loaded ? createElement(Loaded, props) : null;
	};
}
