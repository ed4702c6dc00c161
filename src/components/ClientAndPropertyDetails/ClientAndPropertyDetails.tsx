import { memo, type ReactNode } from "react";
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
	/** Whether the user has the right "viewClients". */
	canViewClients: boolean;
}

interface ReadProps extends Details {
	properties?: readonly PropertyDetails[];
	billingProperty?: (Address & { name?: string | null }) | null;
	onClientSelect?: undefined;
}

interface EditProps extends Details {
	/** `isNew`: the client was just created. */
	onClientSelect: (clientId: string, isNew: boolean) => void;
	/** `isFirst`: no client was set before. */
	onClientEditPress?: (isFirst: boolean) => void;
	onPropertySelect?: (propertyId: string) => void;
	clientDisplayOnly?: boolean;
	propertyDisplayOnly?: boolean;
	clientHasProperties?: boolean;
	/** The selection that is still loading. */
	loading?: "client" | "property";
}

/** The client and the property of a record. With `onClientSelect`, both can be changed. */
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
	const allProperties = [...(property ? [property] : []), ...properties];
	const openProperty = (clientId: string, displayPropertyId: string) =>
		open(CLIENT_VIEW_ROUTE, {
			clientId,
			screen: ClientViewTabScreenName.ClientTab,
			displayPropertyId,
		});
	return (
		<ActionItemGroup>
			<ClientActionItem
				canEdit={false}
				client={client}
				canViewClients={canViewClients}
				containsLinks={canViewClients && allProperties.length > 0}
			>
				{billingProperty ? (
					<FormattedPropertyAddress address={billingProperty} name={billingProperty.name} billing />
				) : null}
				{billingProperty && allProperties.length ? <Divider /> : null}
				{allProperties.map(({ id, name, address }) => (
					<FormattedPropertyAddress
						key={id}
						address={address}
						name={name}
						billing={false}
						onPress={client && canViewClients ? () => openProperty(client.id, id) : undefined}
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
	const propertyContent = loading === "property" ? <ActivityIndicator /> : address;
	let clientContent: ReactNode = null;
	if (loading === "client") clientContent = <ActivityIndicator />;
	else if (propertyDisplayOnly) clientContent = propertyContent;
	return (
		<ActionItemGroup>
			<ClientActionItem
				canEdit
				client={client}
				canViewClients={canViewClients}
				onClientSelect={clientDisplayOnly ? undefined : onClientSelect}
				onPress={onClientEditPress}
			>
				{clientContent}
			</ClientActionItem>
			{client && !propertyDisplayOnly && loading !== "client" ? (
				<PropertyActionItem
					client={client}
					property={property}
					clientHasProperties={clientHasProperties}
					onPropertySelect={onPropertySelect}
				>
					{propertyContent}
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

/** A single client, to view or to select. */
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
