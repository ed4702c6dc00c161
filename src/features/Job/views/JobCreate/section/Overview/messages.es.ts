/**
 * Spanish texts for the job's overview section, under the same ids as in messages.ts.
 */
const id = "features.Job.views.JobCreate.section.Overview" as const;

/**
 * The last id is written out because it has another feature's prefix.
 */
export default {
	[`${id}.overviewSection`]: "Resumen",
	[`${id}.jobTitlePlaceholder`]: "Título del trabajo",
	[`${id}.jobTitleInputA11yLabel`]: "Campo del título del trabajo",
	[`${id}.instructionsPlaceholder`]: "Instrucciones",
	[`${id}.instructionsInputA11yLabel`]: "Campo de las instrucciones",
	"features.JobForm.components.AddJobFormsCard.addJobFormCard": "Formularios de trabajo",
};
