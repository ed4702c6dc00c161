import { renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import {
	TessalineContext,
	type TessalineContextValue,
	tessalineContextDefaultValues,
} from "../context";
import { dateFormatter } from "./dateFormatter";
import { useTessalineI18n } from "./useTessalineI18n";

const kit = (settings: Partial<TessalineContextValue>) =>
	renderHook(useTessalineI18n, {
		wrapper: ({ children }: PropsWithChildren) => (
			<TessalineContext value={{ ...tessalineContextDefaultValues, ...settings }}>
				{children}
			</TessalineContext>
		),
	}).result.current;

it.each([
	["es", "Guardar"],
	["es-MX", "Save"],
	["fr", "Save"],
])("the text for %s: %s", (locale, text) => {
	expect(kit({ locale }).t("save")).toBe(text);
});

it("inserts values unchanged, even if they contain special characters of patterns", () => {
	const { t } = kit({ locale: "en" });
	expect(t("FormatFile.preview", { item: "$& of $1" })).toBe("Preview $& of $1");
	expect(t("FormatFile.preview", { item: "" })).toBe("Preview ");
	expect(t("FormatFile.preview")).toBe("Preview {item}");
});

const instant = new Date("2026-05-13T02:30:00Z");

it.each([
	["MMM dd, yyyy", "en", "America/Chicago", "May 12, 2026"],
	["MMM dd, yyyy", "es", "America/Chicago", "may 12, 2026"],
	["HH'h'mm", "en", "America/Chicago", "21h30"],
	["HH.mm", "en", "Asia/Kathmandu", "08.15"],
])("formats %s in %s for users in %s", (pattern, locale, timeZone, text) => {
	expect(dateFormatter(instant, pattern, { locale, timeZone })).toBe(text);
});

it("accepts unknown zones and invalid dates", () => {
	const there = { locale: "en", timeZone: "Mars/Olympus" };
	expect(dateFormatter(instant, "yyyy", there)).toBe("2026");
	expect(dateFormatter("soon", "yyyy", there)).toBe("");
});
