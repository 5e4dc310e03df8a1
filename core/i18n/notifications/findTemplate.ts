import { demoTemplates } from './demoTemplates';
import type { NotificationTemplate } from './NotificationTemplate';
import { NOTIF_TEMPLATES } from './notificationTemplates';

interface CompiledTemplate {
  template: NotificationTemplate;
  title: CompiledText;
  body: CompiledText;
}

interface CompiledText {
  pattern: RegExp;
  names: string[];
}

const PLACEHOLDER = /\{(\w+)\}/g;

function compileText(text: string): CompiledText {
  const names = [...text.matchAll(PLACEHOLDER)].map((match) => match[1] ?? '');
  const source = text
    .split(/\{\w+\}/)
    .map((literal) => literal.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'))
    .join('([\\s\\S]+?)');
  return { pattern: new RegExp(`^${source}$`), names };
}

const literalLength = ({ fr }: NotificationTemplate) => fr.join('').replace(PLACEHOLDER, '').length;

/** Most fixed text first: a template that is another one plus more words must be tried before it. */
const compile = (templates: readonly NotificationTemplate[]): CompiledTemplate[] =>
  [...templates]
    .sort((a, b) => literalLength(b) - literalLength(a))
    .map((template) => ({
      template,
      title: compileText(template.fr[0]),
      body: compileText(template.fr[1]),
    }));

let compiled: CompiledTemplate[] | undefined;

function capture({ names }: CompiledText, match: RegExpExecArray): [string, string][] {
  return names.map((name, index) => [name, match[index + 1] ?? '']);
}

/** The template that wrote this French pair, with the values that filled it. */
export function findTemplate(
  title: string | null | undefined,
  body: string | null | undefined,
): { template: NotificationTemplate; vars: Record<string, string> } | undefined {
  compiled ??= [...compile(NOTIF_TEMPLATES), ...compile(demoTemplates)];
  const trimmedTitle = title?.trim() ?? '';
  const trimmedBody = body?.trim() ?? '';

  for (const candidate of compiled) {
    const titleMatch = candidate.title.pattern.exec(trimmedTitle);
    const bodyMatch = titleMatch && candidate.body.pattern.exec(trimmedBody);
    if (!bodyMatch) continue;
    const vars = Object.fromEntries([
      ...capture(candidate.title, titleMatch),
      ...capture(candidate.body, bodyMatch),
    ]);
    return { template: candidate.template, vars };
  }
  return undefined;
}
