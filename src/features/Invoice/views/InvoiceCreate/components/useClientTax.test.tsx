/** @jest-environment ./service/testEnvironment.js */
import { act, waitFor } from "@testing-library/react-native";
import { FormProvider, type UseFormReturn, useForm } from "react-hook-form";
import { showScreen } from "../../../../../../scripts/jest/showScreen";
import { standIn } from "../../../../../../scripts/jest/standIn";
import { idOf } from "../../../../../../service/core/records";
import type { InvoiceCreateFormState } from "../formState";

const service = standIn();

it("never applies the tax of a previously selected client to a new client", async () => {
	let form: UseFormReturn<InvoiceCreateFormState> | undefined;
	let select: ((id: string) => Promise<void>) | undefined;
	const Tax = () => {
		require("./useClientTax").useClientTax(undefined);
		select = require("@/modules/SelectClientAndProperty").useClientSelect().setSelectedClientById;
		return null;
	};
	showScreen(() => () => {
		form = useForm<InvoiceCreateFormState>();
		return (
			<FormProvider {...form}>
				<Tax />
			</FormProvider>
		);
	});
	const pick = (selectedClient: { id: string } | undefined) =>
		act(async () => form?.setValue("selectedClient", selectedClient as never));
	await pick({ id: idOf("Client", "Lily Whitford") });
	await waitFor(() => expect(form?.getValues("taxRate")?.tax).toBe(6));
	await pick(undefined);
	expect(form?.getValues("taxRate")).toBeUndefined();

	await pick({ id: idOf("Client", "Lily Whitford") });
	expect(form?.getValues("taxRate")?.tax).toBe(6);
	// The app may end before this client has loaded.
	await service.control("fail", { operation: "Client", kind: "delay", ms: 1000, times: 1 });
	await act(async () => void select?.(idOf("Client", "Harriet Bloom")));
	expect(form?.getValues("taxRate")).toBeUndefined();
});
