import { type ComponentType, type PropsWithChildren, useEffect, useState } from "react";
import { dayQuestionAnswered, dayQuestions } from "@/graphql/day/dayQuestions";
import { useLazyStartup } from "@/providers/AppState";
import { useUserContext } from "@/providers/User";

/** On a weak line the day that somebody looks at comes first. A screen without one doesn't hold this up. */
const PATIENCE = 2000;

/** Its code comes after the first screen, too. */
function LazyDataPrefetch() {
	const [{ Runner }, setLoaded] = useState<{ Runner?: ComponentType }>({});
	useEffect(() => {
		let isWanted = true;
		const stopWaiting = () => {
			answers.unsubscribe();
			clearTimeout(timer);
		};
		const start = () => {
			stopWaiting();
			import("./useSchedulePrefetch").then(
				({ DataPrefetch }) => isWanted && setLoaded({ Runner: DataPrefetch }),
				// Without a network there is nothing to fetch either.
				() => undefined,
			);
		};
		const answers = dayQuestionAnswered.subscribe(start);
		const timer = setTimeout(start, dayQuestions.size ? 0 : PATIENCE);
		return () => {
			isWanted = false;
			stopWaiting();
		};
	}, []);
	return Runner ? <Runner /> : null;
}

/** Fetches ahead what a person is likely to open next, once the tabs are there. */
export function DataPrefetchProvider({ children }: PropsWithChildren) {
	const { user } = useUserContext();
	const { isMainTabsMounted } = useLazyStartup();
	return (
		<>
			{children}
			{isMainTabsMounted && user.id && user.name ? <LazyDataPrefetch /> : null}
		</>
	);
}
