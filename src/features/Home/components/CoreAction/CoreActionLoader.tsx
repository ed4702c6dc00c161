import { useQuery } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import { useAccountContext } from "@/providers/Account";
import { useHomeContext, useHomeRefetch, useKeepHeight } from "../../context";
import { AppToWebHomeCard } from "./AppToWebHomeCard";
import { CoreAction } from "./CoreAction";
import { type CoreActionContent, prioritizedCoreActions } from "./prioritizedCoreActions";

/** Leads a new business to its first quote or invoice, or to the desktop version if the service asks for it. */
export function CoreActionLoader() {
	const { account } = useAccountContext();
	const { fetchCTAData, ...desktopCallToAction } = useCallToAction(
		CallToActionName.APP_TO_WEB_HOME_CARD,
		"home",
	);
	useFocusEffect(
		useCallback(() => {
			void fetchCTAData();
		}, [fetchCTAData]),
	);
	const action = prioritizedCoreActions.find(({ activeAction }) => activeAction(account));
	const { offer, setNextOffer } = useHomeContext();
	const [isDismissed, setIsDismissed] = useState(false);
	const { shouldShow, dismiss } = desktopCallToAction;
	useEffect(() => {
		if (shouldShow) setNextOffer("desktop");
	}, [shouldShow, setNextOffer]);
	const dismissDesktopCard = () => {
		setIsDismissed(true);
		dismiss();
	};
	return (
		<>
			{action && !shouldShow ? (
				<CoreActionCheck
					action={action}
					isDesktopOfferLoading={desktopCallToAction.loading && offer !== undefined}
				/>
			) : null}
			{offer === "desktop" && !isDismissed ? (
				<AppToWebHomeCard {...desktopCallToAction} dismiss={dismissDesktopCard} />
			) : null}
			{offer === "first action" && action ? <CoreAction coreActionContent={action} /> : null}
		</>
	);
}

interface CoreActionCheckProps {
	action: CoreActionContent;
	/** Whether the service may still offer something else. */
	isDesktopOfferLoading: boolean;
}

/** Offers a first quote or invoice only while there is none. */
function CoreActionCheck({ action, isDesktopOfferLoading }: CoreActionCheckProps) {
	const { offer, setNextOffer } = useHomeContext();
	const { query, connection } = action.count;
	const { data, loading, refetch } = useQuery(query);
	useHomeRefetch(refetch);
	const total = data?.[connection]?.totalCount;
	useKeepHeight(offer === undefined && loading && !data);
	useEffect(() => {
		// If the count can't be loaded, nothing is offered.
		if (total !== undefined && !isDesktopOfferLoading)
			setNextOffer(total ? "none" : "first action");
	}, [total, isDesktopOfferLoading, setNextOffer]);
	return null;
}
