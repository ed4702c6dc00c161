import { memo } from "react";
import {
	type ActionItemClient,
	ClientActionItem,
	FormattedPropertyAddress,
	type FormattedPropertyAddressProps,
	PropertyActionItem,
} from "@/components/ClientAndPropertyActionItems";
import { CLIENT_VIEW_ROUTE, ClientViewTabScreenName, open } from "@/navigation/routes";
import { ActionItemGroup, ActivityIndicator, Divider } from "@/tessaline";

type Address = NonNullable<FormattedPropertyAddressProps["address"]>;

interface PropertyDetails {
	id: string;
	name?: string | null;
	address?: Address | null;
}

interface Details {
	client?: ActionItemClient | null;
	property?: PropertyDetails | null;
	/** The right "viewClients". */
	canViewClients: boolean;
}

interface ReadProps extends Details {
	properties?: readonly PropertyDetails[];
	billingProperty?: (Address & { name?: string | null }) | null;
	onClientSelect?: undefined;
}

interface EditProps extends Details {
	/** Also told whether that client was just made. */
	onClientSelect: (clientId: string, isNew: boolean) => void;
	/** Told whether no client was set yet. */
	onClientEditPress?: (isFirst: boolean) => void;
	onPropertySelect?: (propertyId: string) => void;
	clientDisplayOnly?: boolean;
	propertyDisplayOnly?: boolean;
	clientHasProperties?: boolean;
	/** What was chosen and is still on its way. */
	loading?: "client" | "property";
}

/** For whom and where the work is. With `onClientSelect` both can be chosen. */
export const ClientAndPropertyDetails = memo(function ClientAndPropertyDetails(
	props: ReadProps | EditProps,
) {
	return props.onClientSelect ? <EditDetails {...props} /> : <ReadDetails {...props} />;
});

function ReadDetails({
	client,
	property,
	properties = [],
	billingProperty,
	canViewClients,
}: ReadProps) {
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
			<ClientActionItem
				canEdit={false}
				client={client}
				canViewClients={canViewClients}
				holdsLinks={canViewClients && all.length > 0}
			>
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
}

function EditDetails({
	client,
	property,
	canViewClients,
	onClientSelect,
	onClientEditPress,
	onPropertySelect,
	clientDisplayOnly = false,
	propertyDisplayOnly = false,
	clientHasProperties = false,
	loading,
}: EditProps) {
	const address = property ? (
		<FormattedPropertyAddress address={property.address} name={property.name} billing={false} />
	) : null;
	const place = loading === "property" ? <ActivityIndicator /> : address;
	return (
		<ActionItemGroup>
			<ClientActionItem
				canEdit
				client={client}
				canViewClients={canViewClients}
				onClientSelect={clientDisplayOnly ? undefined : onClientSelect}
				onPress={onClientEditPress}
			>
				{loading === "client" ? <ActivityIndicator /> : propertyDisplayOnly ? place : null}
			</ClientActionItem>
			{client && !propertyDisplayOnly && loading !== "client" ? (
				<PropertyActionItem
					client={client}
					property={property}
					clientHasProperties={clientHasProperties}
					onPropertySelect={onPropertySelect}
				>
					{place}
				</PropertyActionItem>
			) : null}
		</ActionItemGroup>
	);
}

interface ClientDetailsProps extends Pick<Details, "client" | "canViewClients"> {
	onSelect?: (clientId: string, isNew: boolean) => void;
	displayOnly?: boolean;
	loading?: boolean;
	onClientEditPressCallback?: (isFirst: boolean) => void;
}

/** One client alone, to look at or to choose. */
export const ClientDetails = memo(function ClientDetails({
	client,
	canViewClients,
	onSelect,
	displayOnly = true,
	loading = false,
	onClientEditPressCallback,
}: ClientDetailsProps) {
	return (
		<ClientActionItem
			canEdit={Boolean(onSelect)}
			client={client}
			canViewClients={canViewClients}
			onClientSelect={displayOnly ? undefined : onSelect}
			onPress={onClientEditPressCallback}
		>
			{loading ? <ActivityIndicator /> : null}
		</ClientActionItem>
	);
});
