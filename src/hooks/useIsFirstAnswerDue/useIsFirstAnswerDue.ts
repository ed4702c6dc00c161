import { NetworkStatus } from "@apollo/client";
import { useEffect, useRef } from "react";

interface Asked {
	data?: unknown;
	error?: unknown;
	loading: boolean;
	networkStatus: NetworkStatus;
	variables?: object;
}

/**
 * Whether the service has yet to answer since the screen came. Until then nobody says that there is nothing: an empty
 * list that the phone remembers may have filled up since.
 */
export function useIsFirstAnswerDue({ data, error, loading, networkStatus, variables }: Asked) {
	const asked = JSON.stringify(variables ?? {});
	const answered = useRef<string>(undefined);
	useEffect(() => {
		if (!loading && data && !error) answered.current = asked;
	}, [data, error, loading, asked]);
	return loading && networkStatus < NetworkStatus.fetchMore && answered.current !== asked;
}
