import { demoTemplates } from './demoTemplates';
import type { NotificationTemplate } from './NotificationTemplate';
import { NOTIF_TEMPLATES } from './notificationTemplates';

interface CompiledTemplate {
  template: NotificationTemplate;
  title: CompiledText;
  body: CompiledText;
}

interface CompiledText {
  /** The fixed text before, between and after the values: one more than there are names. */
  literals: readonly string[];
  names: readonly string[];
}

const PLACEHOLDER = /\{(\w+)\}/g;

const compileText = (text: string): CompiledText => ({
  literals: text.split(/\{\w+\}/),
  names: [...text.matchAll(PLACEHOLDER)].map((match) => match[1] ?? ''),
});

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

/**
 * The values in a text, each as short as the fixed text after it allows; null for another text. In
 * one pass: a regular expression takes seconds for a text that is made to nearly fit.
 */
function valuesIn(text: string, { literals, names }: CompiledText): [string, string][] | null {
  const [first = '', ...others] = literals;
  if (others.length === 0) return text === first ? [] : null;
  if (!text.startsWith(first)) return null;

  const last = others.length - 1;
  const values: [string, string][] = [];
  let start = first.length;
  for (const [index, literal] of others.entries()) {
    const isEnd = index === last && text.endsWith(literal);
    const end = isEnd ? text.length - literal.length : text.indexOf(literal, start + 1);
    if (end <= start || (index === last && !isEnd)) return null;
    values.push([names[index] ?? '', text.slice(start, end)]);
    start = end + literal.length;
  }
  return values;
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
    const inTitle = valuesIn(trimmedTitle, candidate.title);
    const inBody = inTitle && valuesIn(trimmedBody, candidate.body);
    if (!inBody) continue;
    return { template: candidate.template, vars: Object.fromEntries([...inTitle, ...inBody]) };
  }
  return undefined;
}
