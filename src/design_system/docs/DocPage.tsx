import { useTheme } from '../theme/useTheme';
import { APITable } from './blocks/APITable';
import { CodeSnippet } from './blocks/CodeSnippet';
import { PageContainer } from './blocks/PageContainer';
import { PageTitle } from './blocks/PageTitle';
import { SectionDescription } from './blocks/SectionDescription';
import { SectionHeading } from './blocks/SectionHeading';
import { Showcase } from './blocks/Showcase';
import type { DocBlock, DocPageRecord } from './DocPageRecord';

const Block = ({ block }: { block: DocBlock }) => {
  const { theme } = useTheme();
  if ('heading' in block) return <SectionHeading>{block.heading}</SectionHeading>;
  if ('text' in block) return <SectionDescription spacingBelow={block.gap}>{block.text}</SectionDescription>;
  if ('snippet' in block) {
    return <CodeSnippet style={block.gap && { marginBottom: theme.spacingS }}>{block.snippet.trim()}</CodeSnippet>;
  }
  if ('api' in block) {
    const gap = { m: theme.spacingM, l: theme.spacingL };
    return <APITable propsCells={block.api} style={block.gap && { marginBottom: gap[block.gap] }} />;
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
