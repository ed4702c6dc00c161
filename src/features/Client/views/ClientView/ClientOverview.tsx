import { memo, useCallback, useEffect, useRef } from "react";
import { type NativeScrollEvent, ScrollView, View } from "react-native";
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
	canSendTexts: boolean;
	/** False where nobody asks how a client came to the business. */
	showLeadSource?: boolean;
	refetchClient: () => unknown;
}

/** Who the client is, where he lives, and how to reach him. */
export const ClientOverview = memo(function ClientOverview({
	client,
	defaultTaxRate,
	displayPropertyId,
	canEdit,
	canSendTexts,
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
			{/* Browsers tell when a view changes its height, not its place: this one stands on the next. */}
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
				canSendTexts={canSendTexts}
			/>
			{contacts.totalCount > 0 ? (
				<AdditionalContacts contacts={contacts.nodes} canSendTexts={canSendTexts} />
			) : null}
		</ScrollView>
	);
});

/** Keeps the wanted property in sight while the cards above it grow, until the person scrolls himself. */
function useScrollToProperty(propertyId?: string) {
	const view = useRef<ScrollView>(null);
	const card = useRef<number>(undefined);
	/** Where we have scrolled to; nowhere once the person has gone elsewhere. */
	const target = useRef<number>(undefined);

	const scrollToCard = useCallback(() => {
		if (card.current === undefined) return;
		target.current = card.current;
		view.current?.scrollTo({ y: card.current, animated: false });
	}, []);
	// Another property of the same client may be wanted later.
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
		// The round "+" lies over the corner: the last row can be scrolled clear of it.
		paddingBottom: tokens["space-extravagant"] + tokens["space-slim"],
	},
}));
