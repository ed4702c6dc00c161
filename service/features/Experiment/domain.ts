import type { Domain } from "../../core/types";

/** Finished parts of the app that are shown only if their flag is on. By default these are. */
const releasedFlags = [
	"air_on_mobile",
	"brisko_ai_mobile_non_admin",
	"brisko_money_alpha",
	"comms_image_support_in_message_center",
	"fx_hfa_mobile",
	"ia_mobile_payouts_status",
	"job_form_async_submissions",
	"job_form_photos",
	"job_form_prefetch",
	"job_form_with_image_retry",
	"mobile_bpay_setup",
	"mobile_home_clock_in_card",
	"mobile_job_form_offline_caching",
	"mobile_multi_image_capture",
	"mobile_quick_create_invoice_from_job",
	"mobile_quote_templates",
	"quote_options_mobile",
	"running_timer_notification",
	"unscheduled_appointments_map_view",
];

/** Flags with a status other than "on" or "off", for parts that are still in progress. */
const specialStatuses: Record<string, string> = { advanced_quote_customization_mobile: "wip" };

/** All other flags are off until a test or a developer turns them on: see `flags` in README.md. */
const defaultStatusOf = (flag: string): string =>
	specialStatuses[flag] ?? (releasedFlags.includes(flag) ? "on" : "off");

export const query: Domain["query"] = {
	flags: ({ flagNames }, { business }) => ({
		nodes: flagNames.map((name: string) => ({
			name,
			status: business.settings.flags?.[name] ?? defaultStatusOf(name),
		})),
	}),
	experiments: ({ experimentNames }, { business }) => ({
		nodes: experimentNames.map((name: string) => ({
			name,
			variation: business.settings.experiments?.[name] ?? "off",
		})),
	}),
};

/** If a test has set an experiment's variation, the user joins it at the app's first request. */
export const mutation: Domain["mutation"] = {
	assignAndGetExperimentStatus: ({ name }, { business, db, me, now }) => {
		const variation = business.settings.experiments?.[name];
		if (!variation || variation === "off")
			return { experiment: { name, inExperiment: false, variation: "" } };
		const existingMembership = db
			.where("VariationMembership", "userId", me.id)
			.find((membership) => membership.experiment === name && membership.name === variation);
		const joinedAt = now.toISOString();
		const variationMembership =
			existingMembership ??
			db.create("VariationMembership", {
				experiment: name,
				name: variation,
				userId: me.id,
				createdAt: joinedAt,
				updatedAt: joinedAt,
			});
		return { experiment: { name, inExperiment: true, variation, variationMembership } };
	},
};
