import { memo } from "react";
import {
	type ActionItemClient,
	ClientActionItem,
	FormattedPropertyAddress,
	type FormattedPropertyAddressProps,
} from "@/components/ClientAndPropertyActionItems";
import { CLIENT_VIEW_ROUTE, ClientViewTabScreenName, open } from "@/navigation/routes";
import { ActionItemGroup, Divider } from "@/tessaline";

type Address = NonNullable<FormattedPropertyAddressProps["address"]>;

interface PropertyDetails {
	id: string;
	name?: string | null;
	address?: Address | null;
}

interface ClientAndPropertyDetailsProps {
	client?: ActionItemClient | null;
	property?: PropertyDetails | null;
	properties?: readonly PropertyDetails[];
	billingProperty?: (Address & { name?: string | null }) | null;
	/** The right "viewClients". */
	canViewClients: boolean;
}

/** For whom and where the work is. */
export const ClientAndPropertyDetails = memo(function ClientAndPropertyDetails({
	client,
	property,
	properties = [],
	billingProperty,
	canViewClients,
}: ClientAndPropertyDetailsProps) {
	const all = [...(property ? [property] : []), ...properties];
	const show = (displayPropertyId: string) =>
		client && canViewClients
			? () =>
					open(CLIENT_VIEW_ROUTE, {
						clientId: client.id,
						screen: ClientViewTabScreenName.ClientTab,
						displayPropertyId,
					})
			: undefined;
	return (
		<ActionItemGroup>
			<ClientActionItem canEdit={false} client={client} canViewClients={canViewClients}>
				{billingProperty ? (
					<FormattedPropertyAddress address={billingProperty} name={billingProperty.name} billing />
				) : null}
				{billingProperty && all.length ? <Divider /> : null}
				{all.map(({ id, name, address }) => (
					<FormattedPropertyAddress
						key={id}
						address={address}
						name={name}
						billing={false}
						onPress={show(id)}
					/>
				))}
			</ClientActionItem>
		</ActionItemGroup>
	);
});
