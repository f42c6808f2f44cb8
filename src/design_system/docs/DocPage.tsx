import { useTheme } from '../theme/useTheme';
import { APITable } from './blocks/APITable';
import { CodeSnippet } from './blocks/CodeSnippet';
import { PageContainer } from './blocks/PageContainer';
import { PageTitle } from './blocks/PageTitle';
import { SectionDescription } from './blocks/SectionDescription';
import { SectionHeading } from './blocks/SectionHeading';
import { Showcase } from './blocks/Showcase';
import type { DocBlock, DocPageRecord } from './DocPageRecord';
import { exampleSource } from './source/exampleSource';
import { withImport } from './source/withImport';

const Block = ({ block }: { block: DocBlock }) => {
  const { theme } = useTheme();
  const source = (code: string) => (
    <CodeSnippet style={'gap' in block && block.gap === 's' && { marginBottom: theme.spacingS }}>
      {withImport(code)}
    </CodeSnippet>
  );
  if ('heading' in block) return <SectionHeading>{block.heading}</SectionHeading>;
  if ('text' in block) return <SectionDescription spacingBelow={block.gap}>{block.text}</SectionDescription>;
  if ('snippet' in block) {
    return source(block.snippet.trim());
  }
  if ('api' in block) {
    const gap = { m: theme.spacingM, l: theme.spacingL };
    return <APITable propsCells={block.api} style={block.gap && { marginBottom: gap[block.gap] }} />;
  }
  if ('example' in block) {
    return (
      <>
        <Showcase layout={block.layout}>{block.example(theme)}</Showcase>
        {source(exampleSource(block.example))}
      </>
    );
  }
  return (
    <Showcase layout={block.layout}>
      <block.showcase />
    </Showcase>
  );
};

interface Props {
  page: DocPageRecord;
  onBack: () => void;
}

/** Draws any page of the playground from its record. */
export const DocPage = ({ page, onBack }: Props) => (
  <PageContainer onBack={onBack}>
    <PageTitle>{page.title}</PageTitle>
    {page.blocks.map((block, index) => (
      <Block key={index} block={block} />
    ))}
  </PageContainer>
);
