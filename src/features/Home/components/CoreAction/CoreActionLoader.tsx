import { useQuery } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import { useAccountContext } from "@/providers/Account";
import { useHomeContext, useHomeRefetch, useKeepPlace } from "../../context";
import { AppToWebHomeCard } from "./AppToWebHomeCard";
import { CoreAction } from "./CoreAction";
import { type CoreActionContent, prioritizedCoreActions } from "./prioritizedCoreActions";

/** Leads a new business to its first piece of work, or to a computer while the service wants that. */
export function CoreActionLoader() {
	const { account } = useAccountContext();
	const { fetchCTAData, ...desktop } = useCallToAction(
		CallToActionName.APP_TO_WEB_HOME_CARD,
		"home",
	);
	useFocusEffect(
		useCallback(() => {
			void fetchCTAData();
		}, [fetchCTAData]),
	);
	const action = prioritizedCoreActions.find(({ activeAction }) => activeAction(account));
	if (desktop.shouldShow) return <AppToWebHomeCard {...desktop} />;
	return action ? <CountedCoreAction action={action} /> : null;
}

/** Who has made one already needs no first one. */
function CountedCoreAction({ action }: { action: CoreActionContent }) {
	const { completeCoreAction, offerCoreAction } = useHomeContext();
	const { query, of } = action.count;
	const { data, loading, refetch } = useQuery(query);
	useHomeRefetch(refetch);
	const hasMadeOne = Boolean(data?.[of]?.totalCount);
	const hasMadeNone = data !== undefined && !hasMadeOne;
	useKeepPlace(loading && !data);
	useEffect(() => {
		if (hasMadeOne) completeCoreAction();
		else if (hasMadeNone) offerCoreAction();
	}, [hasMadeOne, hasMadeNone, completeCoreAction, offerCoreAction]);
	return hasMadeNone ? <CoreAction coreActionContent={action} /> : null;
}
