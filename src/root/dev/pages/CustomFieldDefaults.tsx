/*
 * Shows the custom fields of a new job, quote or invoice and how they react when a client is
 * chosen. The kind selects a pair from forms: its enum value loads the configurations that become
 * the initial values, and its hook runs inside the form, within reach of the form context. The
 * buttons of the sample clients write to that same form.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { useFormContext } from "react-hook-form";
import { View } from "react-native";
import {
	buildInitialCustomFieldArrayFromDefaults,
	CustomFieldFormField,
	useInvoiceCustomFieldsDefaultValues,
	useJobCustomFieldsDefaultValues,
	useQuoteCustomFieldsDefaultValues,
} from "@/components/CustomField";
import { LoadAndError } from "@/components/LoadAndError";
import { CustomFieldAppliesTo } from "@/graphql/enums";
import { useCustomFieldConfigurationsQuery } from "@/hooks/useCustomFieldConfigurationsQuery";
import { Button, Content, Form } from "@/tessaline";
import type {
	SampleClientsQuery,
	SampleClientsQueryVariables,
} from "./CustomFieldDefaults.generated";

const SAMPLE_CLIENTS: TypedDocumentNode<SampleClientsQuery, SampleClientsQueryVariables> = gql`
	query SampleClients {
		clients(first: 5) {
			nodes {
				id
				name
				clientProperties(first: 2) {
					nodes {
						id
					}
				}
			}
		}
	}
`;

/**
 * Pairs the value that the configurations are queried by with the hook that runs inside the form,
 * so that both belong to the same kind.
 */
const forms = {
	Job: [CustomFieldAppliesTo.ALL_JOBS, useJobCustomFieldsDefaultValues],
	Quote: [CustomFieldAppliesTo.ALL_QUOTES, useQuoteCustomFieldsDefaultValues],
	Invoice: [CustomFieldAppliesTo.ALL_INVOICES, useInvoiceCustomFieldsDefaultValues],
} as const;
type Kind = keyof typeof forms;

function Fields({ kind }: { kind: Kind }) {
	// The hook differs per kind, so kind must not change while this component is mounted. The key
	// on SampleForm sees to that by remounting everything below it.
	forms[kind][1]();
	const { setValue } = useFormContext();
	const clients = useQuery(SAMPLE_CLIENTS).data?.clients.nodes ?? [];
	return (
		<Content>
			{clients.map((client) => (
				<Button
					key={client.id}
					label={client.name}
					type="secondary"
					size="small"
					onPress={() => {
						// Set before the client, so that whatever reacts to the new client finds
						// its property already there. A client without properties gives undefined
						// here.
						setValue("selectedProperty", client.clientProperties.nodes[0]);
						setValue("selectedClient", client);
					}}
				/>
			))}
			<CustomFieldFormField createForm />
		</Content>
	);
}

function SampleForm({ kind }: { kind: Kind }) {
	const { data, error, refetch } = useCustomFieldConfigurationsQuery(forms[kind][0]);
	// No data and no error counts as loading. The form mounts only once the configurations are
	// there, because its initial values are built from them.
	if (!data) return <LoadAndError loading={!error} error={error} onRetry={refetch} />;
	const customFields = buildInitialCustomFieldArrayFromDefaults(
		data.customFieldConfigurations.nodes,
	);
	return (
		<Form
			initialValues={{ customFields }}
			onSubmit={async () => undefined}
			onSubmitSuccess={() => undefined}
		>
			<Fields kind={kind} />
		</Form>
	);
}

/** Choosing a client for a new job, quote or invoice, with the custom fields that follow from it. */
export default function CustomFieldDefaults() {
	const [kind, setKind] = useState<Kind>("Job");
	return (
		<View style={{ height: 700 }}>
			<Content direction="horizontal" childSpacing="small">
				{(Object.keys(forms) as Kind[]).map((name) => (
					<Button key={name} label={name} size="small" onPress={() => setKind(name)} />
				))}
			</Content>
			<SampleForm key={kind} kind={kind} />
		</View>
	);
}
