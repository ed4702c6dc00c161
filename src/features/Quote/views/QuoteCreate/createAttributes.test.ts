import { buildQuoteCreateAttributes, getClientAndPropertyIds } from "./createAttributes";
import { DEFAULT_FORM_STATE, type QuoteCreateFormState } from "./formState";

const ids = { clientId: "c", propertyId: "p" };
const line = { id: "1", name: "Lawn", quantity: 2, unitPrice: 0, cost: 0, unitCost: 4 };
const settings = {
	quoteMarginsEnabled: false,
	allowPaymentToggling: false,
	isQuoteChoiceSetsAvailable: false,
	sectionsTreatment: undefined as string | undefined,
};
const build = (values: Partial<QuoteCreateFormState>, more: Partial<typeof settings> = {}) =>
	buildQuoteCreateAttributes({ ...DEFAULT_FORM_STATE, lineItems: [line], ...values }, ids, {
		...settings,
		...more,
	});

it("leaves out features that the business hasn't enabled", () => {
	const option = { ...line, name: "Sod" };
	const choiceSets = [
		{ name: "Lawn", options: [option, option] },
		{ name: "Fence", options: [option] },
	];
	const sent = build({ choiceSets, salespersonId: "" });
	expect(sent.lineItems).toEqual([expect.objectContaining({ name: "Lawn", unitCost: undefined })]);
	expect(sent).not.toHaveProperty("allowPortelloAchPayments");
	expect(sent).toMatchObject({ choiceSets: undefined, layoutSections: undefined });
	expect(sent.salespersonId).toBeUndefined();

	const all = build(
		{ choiceSets },
		{ quoteMarginsEnabled: true, isQuoteChoiceSetsAvailable: true },
	);
	const [lawn, fence] = all.choiceSets ?? [];
	expect(all.lineItems.map(({ choiceSetId, optional }) => [choiceSetId, optional])).toEqual([
		[undefined, undefined],
		[lawn?.id, true],
		[lawn?.id, true],
		[fence?.id, true],
	]);
	expect(all.lineItems[0]?.unitCost).toBe(4);
});

it("sends only the sections that are released", () => {
	const values = {
		introductionSection: { ...DEFAULT_FORM_STATE.introductionSection, title: "Hello" },
		reviewsSection: {
			reviews: [{ id: "r", rating: 5, comment: "", updatedAt: "", reviewer: null }],
		},
	};
	const introductionSection = { title: "Hello", body: undefined, imageSignedId: undefined };
	expect(build(values, { sectionsTreatment: "on" }).layoutSections).toEqual({
		introductionSection,
	});
	expect(build(values, { sectionsTreatment: "wip" }).layoutSections).toEqual({
		introductionSection,
		reviewsSection: { reviewIds: ["r"] },
	});
});

it.each([
	["an upload of this phone", { key: "k", uuid: "u", type: "image/png", name: "a", size: 7 }, "k"],
	["a product's picture", { s3Key: "s", id: "", url: "https://x.example" }, "s"],
	["a picture that never arrived", { uuid: "u", name: "a", status: 4 }, undefined],
])("sends %s by its key in the storage", (_what, image, s3Key) => {
	const lineItems = [{ ...line, image: image as never }];
	expect(build({ lineItems }).lineItems[0]?.image?.s3Key).toBe(s3Key);
});

it("never combines a client with another client's property", () => {
	const made = { selectedClientId: "new", selectedPropertyId: "home of the new one" };
	const picked = { selectedClient: { id: "known" } } as Partial<QuoteCreateFormState>;
	expect(getClientAndPropertyIds({ ...DEFAULT_FORM_STATE, ...made, ...picked })).toEqual({
		clientId: "known",
		propertyId: undefined,
	});
});
