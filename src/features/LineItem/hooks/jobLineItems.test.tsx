/** @jest-environment ./service/testEnvironment.js */
import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { createGraphQLClient } from "@/graphql/clients/createGraphQLClient";
import { standIn } from "../../../../scripts/jest/standIn";
import { idOf } from "../../../../service/core/records";
import { useJobLineItemCreate, useJobLineItemUpsert } from "./jobLineItems";

const service = standIn(null);

it("copies a job's lines to the job, and changes one", async () => {
	await service.signIn();
	const wrapper = ({ children }: PropsWithChildren) => (
		<ApolloProvider client={createGraphQLClient()}>{children}</ApolloProvider>
	);
	const jobId = idOf("Job", 119);
	const lineItem = { __typename: "JobLineItem", id: idOf("JobLineItem", "119/0"), name: "Hedge" };
	const { result } = renderHook(
		() => ({
			create: useJobLineItemCreate(jobId),
			edit: useJobLineItemUpsert({ jobId, lineItem, isCreate: false }),
		}),
		{ wrapper },
	);
	await act(async () => {
		const { data } = await result.current.create.createLineItems([lineItem]);
		expect(data?.data).toMatchObject({ userErrors: [], job: { total: 255 } });
		const saved = await result.current.edit.handleSubmit({ name: "Hedge", quantity: 2 } as never);
		expect(saved.data).toMatchObject({ userErrors: [], job: { total: 170 } });
		const refused = result.current.edit.handleSubmit({ name: "" } as never);
		await expect(refused).rejects.toMatchObject({ userErrors: { name: "Name can't be blank" } });
	});
});
