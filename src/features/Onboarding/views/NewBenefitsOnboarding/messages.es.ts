/**
 * Spanish texts of the benefit slides, keyed by the ids from `messages.ts`. The prefix is written
 * out in both files, so a change to it has to be made twice.
 */
const id = "features.Onboarding.views.NewBenefitsOnboarding";

/**
 * The keys are computed: the first one becomes
 * `features.Onboarding.views.NewBenefitsOnboarding.coreValuesTitle`.
 */
export default {
	[`${id}.coreValuesTitle`]: "Fácil. Eficiente. Todo en un solo lugar.",
	[`${id}.coreValuesDetails`]:
		"Recibe y administra clientes, presupuesta, agenda, lleva el control y cobra.",
	[`${id}.quotingTitle`]: "Presupuestos que destacan y ganan",
	[`${id}.quotingDetails`]:
		"Crea y envía en poco tiempo presupuestos a medida, con extras y paquetes opcionales.",
	[`${id}.autoCommsQuotingTitle`]: "Ahorra tiempo con las automatizaciones",
	[`${id}.autoCommsQuotingDetails`]:
		"Automatiza los recordatorios de visitas y el seguimiento de presupuestos y facturas.",
	[`${id}.jobDetailsSlideTitle`]: "Haz bien el trabajo",
	[`${id}.jobDetailsSlideDetails`]:
		"Ten a mano todo lo que necesitas para dar el gran servicio que te distingue.",
	[`${id}.notificationsTitle`]: "No te pierdas ningún trabajo nuevo",
	[`${id}.notificationsDetails`]:
		"Recibe avisos de solicitudes, del estado de los presupuestos y de los mensajes de clientes.",
	[`${id}.showMeHow`]: "Muéstrame cómo",
	[`${id}.continue`]: "Continuar",
};
