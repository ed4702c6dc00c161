import { ApolloClient, ApolloLink, Observable } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { FormProvider, type UseFormReturn, useForm } from "react-hook-form";
import { createInMemoryCache } from "@/graphql/cache";
import type { CustomFieldValue } from "@/utils/customFields";
import { useJobCustomFieldsDefaultValues } from ".";

const text = (id: string, valueText: string) => ({
	__typename: "CustomFieldText",
	id: `value of ${id} ${valueText}`,
	label: id,
	valueText,
	customFieldConfiguration: {
		__typename: "CustomFieldConfigurationText",
		id,
		sortOrder: 1,
		readOnly: false,
		archived: false,
		app: null,
		transferedFrom: null,
	},
});

/** Sends an answer when the test calls it, by client id. */
const answers = new Map<string, (gateCode: string) => Promise<void>>();
const link = new ApolloLink(
	({ variables }) =>
		new Observable((observer) => {
			answers.set(variables.clientId, (gateCode) =>
				act(async () => {
					const nodes = [text("Gate code", gateCode), text("Dog", "")];
					const defaults = { __typename: "CustomFieldConnection", nodes };
					observer.next({ data: { defaults } });
					observer.complete();
				}),
			);
		}),
);

test("a late answer for one client leaves the next one's fields alone, and what was typed stays", async () => {
	const client = new ApolloClient({ cache: createInMemoryCache(), link });
	let form!: UseFormReturn<Record<string, unknown>>;
	function Around({ children }: { children: ReactNode }) {
		form = useForm<Record<string, unknown>>({
			defaultValues: { customFields: [text("Gate code", ""), text("Dog", "")] },
		});
		return (
			<ApolloProvider client={client}>
				<FormProvider {...form}>{children}</FormProvider>
			</ApolloProvider>
		);
	}
	renderHook(useJobCustomFieldsDefaultValues, { wrapper: Around });
	const pick = (id: string) =>
		act(() => {
			form.setValue("selectedProperty", { id: `home of ${id}` });
			form.setValue("selectedClient", { id });
		});
	const shown = () =>
		(form.getValues("customFields") as CustomFieldValue[]).map(({ valueText }) => valueText);

	pick("A");
	pick("B");
	act(() => form.setValue("customFields", [text("Gate code", ""), text("Dog", "Rex")]));
	await answers.get("B")?.("22");
	await answers.get("A")?.("11");
	expect(shown()).toEqual(["22", "Rex"]);

	pick("C");
	await answers.get("C")?.("33");
	expect(shown()).toEqual(["33", "Rex"]);
	// Without the client, the proposed value is removed too.
	act(() => form.setValue("selectedClient", null));
	expect(shown()).toEqual(["", "Rex"]);
});
