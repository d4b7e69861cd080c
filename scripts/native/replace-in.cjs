/** Replaces a text of a generated file, or fails if a new version of the template no longer contains the text. */
module.exports = (project, from, to) => {
  const { contents } = project.modResults;
  if (!contents.includes(from)) throw new Error(`The native project no longer says ${from.trim()}`);
  project.modResults.contents = contents.replace(from, () => to);
  return project;
};
