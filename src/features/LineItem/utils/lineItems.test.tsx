import { renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { IntlProvider } from "react-intl";
import {
	buildNewProductsAndServices,
	lineItemToLineItemAttribute,
	stringToCategory,
} from "./lineItemAttributes";
import { useMapPaymentSchedule } from "./useMapPaymentSchedule";

const upload = { contentType: "image/png", fileName: "a.png", fileSize: 9, s3Key: "k", id: "1" };

it("sends only what the service takes of a line item", () => {
	const item = {
		__typename: "JobLineItem",
		id: "1",
		name: "Mulch",
		quantity: 0,
		unitPrice: null,
		cost: 7,
		image: { __typename: "File", ...upload, url: "https://files.example/a.png" },
	};
	expect(lineItemToLineItemAttribute(item)).toEqual({
		name: "Mulch",
		quantity: 0,
		unitPrice: 0,
		image: { ...upload, fileableType: "", fileableId: "" },
	});
	expect(
		[undefined, "", "two", "2.5", -1].map(
			(quantity) => lineItemToLineItemAttribute({ name: "", quantity }).quantity,
		),
	).toEqual([1, 1, 1, 2.5, -1]);
});

it("leaves out a product's picture that hasn't arrived yet", () => {
	const image = { type: "image/png", name: "a.png", size: 9, uuid: "1" };
	expect(buildNewProductsAndServices({ name: "Mulch", image }).image).toBeUndefined();
	expect(
		buildNewProductsAndServices({ name: "Mulch", image: { ...image, key: "k" } }).image,
	).toEqual({ ...upload, fileableType: "", fileableId: "" });
	expect(["Product", "x", undefined].map(stringToCategory)).toEqual([
		"PRODUCT",
		"SERVICE",
		"SERVICE",
	]);
});

it.each([
	[0, "2026-05-05", "Upon receipt"],
	[15, undefined, "Net 15"],
	[undefined, "2026-05-05", "May 05, 2026"],
	[null, null, "Custom"],
])("payment terms of %p days and the date %p read %p", (net, due, words) => {
	const wrapper = ({ children }: PropsWithChildren) => (
		<IntlProvider locale="en">{children}</IntlProvider>
	);
	const { result } = renderHook(useMapPaymentSchedule, { wrapper });
	expect(result.current(net, due)).toBe(words);
});
