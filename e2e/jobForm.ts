import type { Page } from "@playwright/test";
import { chooseFiles, createPhoto } from "./chooseFiles";
import { drawSignature } from "./phone";
import { type Business, button, expect } from "./walk";

/* Fills in a visit's form as a user does: "Site safety checklist". */

interface Submission {
	form: { sections: { items: { key: string; answer?: string; attachments?: Photos }[] }[] };
	unansweredRequiredFieldsCount: number;
}
interface Photos {
	nodes: unknown[];
}

export async function openJobForm(page: Page) {
	await button(page, /^Site safety checklist/).click();
	await expect(page.getByText("Before you start")).toBeVisible();
}

export async function chooseHazard(page: Page, hazard: string) {
	await page.getByLabel("Hazards on site").selectOption(hazard);
}

export async function addPhotoToForm(page: Page) {
	const photo = await createPhoto(page, "Gate.jpg");
	await button(page, "Attach files").click();
	await chooseFiles(page.getByRole("button", { name: "Choose photos" }).last(), photo);
	await expect(page.getByText("1/10")).toBeVisible();
}

export async function signForm(page: Page) {
	await button(page, "Collect Signature").click();
	await drawSignature(page);
	await button(page, "Confirm").click();
	await expect(page.getByTestId("signature-image")).toBeVisible();
}

export const loadSubmissions = (business: Business): Promise<Submission[]> =>
	business.control("records", { type: "Submission" });
export const answersOf = ({ form }: Submission) => form.sections.flatMap(({ items }) => items);
