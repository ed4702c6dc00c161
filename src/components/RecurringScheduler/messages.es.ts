const id = "components.RecurringScheduler" as const;
const duration = `${id}.ScheduleDuration` as const;

export default {
	[`${id}.repeating`]: "Repetición",
	[`${id}.repeatingA11yLabel`]: "Selector de repetición",
	[`${id}.doesNotRepeatSelectOption`]: "No se repite",
	[`${id}.dailySelectOption`]: "Cada día",
	[`${id}.weeklySelectOption`]: "Cada semana, el {day}",
	[`${id}.biweeklySelectOption`]: "Cada 2 semanas, el {day}",
	[`${id}.monthlySelectOption`]: "Cada mes, el día {day}",
	[`${id}.asNeededSelectOption`]: "Cuando haga falta, sin avisos",
	[`${duration}.duration`]: "Duración",
	[`${duration}.durationValueA11yLabel`]: "Duración",
	[`${duration}.durationUnit`]: "Unidad",
	[`${duration}.durationUnitSelectA11yLabel`]: "Unidad de la duración",
	[`${duration}.days`]: "{count, plural, one {día} other {días}}",
	[`${duration}.weeks`]: "{count, plural, one {semana} other {semanas}}",
	[`${duration}.months`]: "{count, plural, one {mes} other {meses}}",
	[`${duration}.years`]: "{count, plural, one {año} other {años}}",
};
