import { memo, useCallback, useEffect, useRef } from "react";
import { type NativeScrollEvent, ScrollView, type ScrollViewInstance, View } from "react-native";
import { AdditionalContacts } from "@/components/AdditionalContacts";
import { ClientContactDetailsCard } from "@/components/ClientContactDetailsCard";
import type { ClientRecord } from "@/hooks/useClientQuery";
import { useFeature } from "@/hooks/useFeature";
import { refreshControl, usePullToRefresh } from "@/hooks/usePullToRefresh";
import { useVoiceAIRefresh } from "@/hooks/useVoiceAIRefresh";
import { buildThemedStyles } from "@/tessaline";
import { ClientBillingAddressCard } from "./ClientBillingAddressCard";
import { ClientDetailsCard } from "./ClientDetailsCard";
import { ClientPropertiesCard } from "./ClientPropertiesCard";
import { getBillingAddressMatchesProperty } from "./getBillingAddressMatchesProperty";

interface ClientOverviewProps {
	client: ClientRecord;
	defaultTaxRate?: number;
	displayPropertyId?: string;
	canEdit: boolean;
	/** Whether to show how the client came to the business. */
	showLeadSource?: boolean;
	refetchClient: () => unknown;
}

/** The client's name, address and contact details. */
export const ClientOverview = memo(function ClientOverview({
	client,
	defaultTaxRate,
	displayPropertyId,
	canEdit,
	showLeadSource = true,
	refetchClient,
}: ClientOverviewProps) {
	const styles = useStyles();
	const hasLeadAttribution = useFeature({ feature: "lead_attribution" }).enabled;
	const pull = usePullToRefresh(refetchClient);
	const { scroll, onPropertiesMove } = useScrollToProperty(displayPropertyId);
	useVoiceAIRefresh(refetchClient);

	const { billingAddress, contacts } = client;
	const properties = client.properties.map((property) => ({
		...property,
		isBillingAddress: getBillingAddressMatchesProperty(billingAddress, property),
	}));
	const isBilledElsewhere =
		properties.length > 1 || !properties.some(({ isBillingAddress }) => isBillingAddress);
	return (
		<ScrollView
			{...scroll}
			refreshControl={refreshControl(pull)}
			contentContainerStyle={styles.bands}
		>
			{/* Browsers report a new height, not a new position: this height positions the next card. */}
			<View
				onLayout={({ nativeEvent }) =>
					onPropertiesMove(nativeEvent.layout.height + styles.bands.rowGap)
				}
			>
				<ClientDetailsCard
					client={client}
					editPermissions={canEdit}
					canViewSourceAttribution={showLeadSource && hasLeadAttribution}
				/>
			</View>
			<ClientPropertiesCard
				properties={properties}
				clientId={client.id}
				defaultTaxRate={defaultTaxRate}
				editPermissions={canEdit}
				displayPropertyId={displayPropertyId}
			/>
			{billingAddress && isBilledElsewhere ? (
				<ClientBillingAddressCard
					billingAddress={billingAddress}
					clientId={client.id}
					editPermissions={canEdit}
				/>
			) : null}
			<ClientContactDetailsCard
				clientId={client.id}
				phones={client.phones}
				emails={client.emails}
				editPermissions={canEdit}
			/>
			{contacts.totalCount > 0 ? <AdditionalContacts contacts={contacts.nodes} /> : null}
		</ScrollView>
	);
});

/** Keeps the requested property in view while the cards above it grow, until the user scrolls. */
function useScrollToProperty(propertyId?: string) {
	const view = useRef<ScrollViewInstance>(null);
	const card = useRef<number>(undefined);
	/** The position scrolled to; undefined once the user has scrolled elsewhere. */
	const target = useRef<number>(undefined);

	const scrollToCard = useCallback(() => {
		if (card.current === undefined) return;
		target.current = card.current;
		view.current?.scrollTo({ y: card.current, animated: false });
	}, []);
	// Another property of the same client may be requested later.
	useEffect(() => {
		if (propertyId) scrollToCard();
	}, [propertyId, scrollToCard]);

	return {
		scroll: {
			ref: view,
			scrollEventThrottle: 16,
			onScroll: ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
				if (target.current === undefined) return;
				const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
				const lowest = contentSize.height - layoutMeasurement.height;
				const ours = Math.min(target.current, lowest);
				if (Math.abs(contentOffset.y - ours) > 2) target.current = undefined;
			},
		},
		onPropertiesMove: (y: number) => {
			const isFirst = card.current === undefined;
			card.current = y;
			if (propertyId && (isFirst || target.current !== undefined)) scrollToCard();
		},
	};
}

const useStyles = buildThemedStyles((tokens) => ({
	bands: {
		rowGap: tokens["space-small"],
		// Leaves room for the round "+" button below the last row.
		paddingBottom: tokens["space-extravagant"] + tokens["space-slim"],
	},
}));
